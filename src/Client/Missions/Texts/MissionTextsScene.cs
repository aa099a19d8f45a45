/*
 * Builds a sample row with one slot and one card picture, then offers a step that hides it and
 * opens the explaining popup.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A quest's description with pictures, and the popup that explains a quest.</summary>
public sealed class MissionTextsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var line = SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(MissionBarTextManager)), Canvas.Transform).GetComponent<MissionBarTextManager>()!;
        // Doubled braces come out as single ones, so SetText receives real tokens.
        line.SetText($"{QuestLook.Text("Collect")} {{slot_MapSlotEffect_GloveAndAttack}} + {{card_7}}");
        Step("popup", () =>
        {
            line.Object.Active = false;
            Manager.PopupDirectly<MissionOneButtonPopUpPanel>()!.SetData(new() { missionAnimPrefab = "WaitingSign" }, "Stop on the glove to hit your rival.");
        });
    }
}
