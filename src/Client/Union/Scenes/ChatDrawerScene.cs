/*
 * Puts the chat panel on the canvas straight from its template, with one step that toggles it.
 */
namespace ZarnGame.Client;

/// <summary>The drawer that no screen uses.</summary>
public sealed class ChatDrawerScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var drawer = StaticDataGetter.Templates.Instantiate(nameof(ChatPanel), Canvas.Transform)!.GetComponent<ChatPanel>()!;
        Step("open", drawer.ToggleChat);
    }
}
