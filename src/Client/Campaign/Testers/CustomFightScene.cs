/*
 * Sets up a test scene with the fight picker and the opponent's StoryModeStageBar on the canvas,
 * then adds two steps that put other fight ids into the picker's input field.
 */
namespace ZarnGame.Client;

/// <summary>The testers' picker of scripted fights, and the life bar that no screen uses.</summary>
public sealed class CustomFightScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var picker = StaticDataGetter.Templates.Instantiate(nameof(UIforCustomFight), Canvas.Transform)!.GetComponent<UIforCustomFight>()!;
        picker.Object.Rect.AnchoredPosition = new(480, 0);
        picker.inputField.Value = "Story_0_1";
        // The picker's toggle starts at false, so this one call turns the detail on.
        picker.OnClick_Detail();
        StaticDataGetter.Templates.Instantiate(nameof(StoryModeStageBar), Canvas.Transform)!.GetComponent<StoryModeStageBar>()!.Initial(isOwnSide: false);
        Step("own deck", () => picker.inputField.Value = "Story_0_4");
        Step("unknown", () => picker.inputField.Value = "Nowhere");
    }
}
