using Engine;

namespace ZarnGame.Client;

/// <summary>A text that pops in and reports when it is in place.</summary>
[NeedsRect]
public class GetReward_SingleFinal_TextAnim : Component
{
    [Part] public Text myText = null!;
    [NotCopied] public Action? callBack;

    public Animator anim => GetComponent<Animator>()!;

    public void Init(string text) => Show(text, "Start");

    /// <summary>Shows the text at once, without the callback.</summary>
    public void InitQuick(string text) => Show(text, "QuickShow");

    /// <summary>Clip event.</summary>
    public void AnimFinishCallBack() => callBack?.Invoke();

    private void Show(string text, string state)
    {
        this.Restart();
        myText.Content = text;
        anim.JumpTo(state);
    }
}
