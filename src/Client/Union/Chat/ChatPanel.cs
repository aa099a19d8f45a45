using Engine;

namespace ZarnGame.Client;

/// <summary>A drawer that its animator slides in and out. The union's chat doesn't use it.</summary>
[NeedsRect]
public class ChatPanel : Component
{
    [NotCopied] public bool showing;

    public void ToggleChat()
    {
        showing = !showing;
        GetComponent<Animator>()!.SetTrigger("ToggleChat");
    }
}
