/*
 * Starts a card scene and adds a step that puts up two bars through the viewer, waits for a choice
 * and removes them by their key.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A confirm bar over each hero. A click on one takes all of them away.</summary>
public sealed class ConfirmBarsScene : Scene
{
    private const int Banana = 9;

    protected override void Build()
    {
        PlayCardScene.StartWith(Canvas, Banana);
        Step("bars", static () => Ask().Forget());
    }

    private static async Task Ask()
    {
        // Without exactly two players the viewer isn't even asked for.
        if (ClientBattleControllerBase.Instance is not { playerBehaList: [{ } own, { } rival] } || await UI3DBarViewer.GetInstance() is not { } viewer) return;
        SelectableBarInfo[] bars = [new PlayerConfrimBarInfo { Pos = own.headPos.Position }, new TargetChooseBarInfo { Pos = rival.headPos.Position }];
        var key = await viewer.CreateBarSet(bars);
        // Waits on the infos, since UI3DBar.Select sets IsSelected there.
        await UIUtility.SelectObj(default, bars);
        viewer.RemoveBarSet(key);
    }
}
