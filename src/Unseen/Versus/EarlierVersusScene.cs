/*
 * Builds three separate steps that try out the earlier versus popup, the life block and the light
 * ball with made-up data. The first two clear the popup stack before they show anything. Each step
 * follows the order its widget needs: data first, then the start of the animation.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The plainer versus screen, and two pieces of it that were never used.</summary>
public sealed class EarlierVersusScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Step("Earlier screen", () =>
        {
            Manager.ClearStack_ForceVer();
            var popup = Manager.PopupDirectly<PreBattlePopup>()!;
            popup.SetArena(new BattleSetting { gameMode = EGameMode.PvP, overrideMapID = 3 });
            VersusScene.Introduce(popup, players: 2);
        });
        Step("Life in two pops", () =>
        {
            Manager.ClearStack_ForceVer();
            var block = StaticDataGetter.Templates.Instantiate(nameof(PreBattleSinglePlayer_Bottom),
                Canvas.Transform)!.GetComponent<PreBattleSinglePlayer_Bottom>()!;
            // Init comes first because StartFade computes its target from the life that Init
            // stores.
            block.Init(VersusScene.Token(0), static () => { });
            block.StartFade();
        });
        Step("Light ball", () =>
        {
            var bar = Manager.ShowBar<PreBattleLightBallBar>();
            // InitMoveMode expects a point of the stage, so the bar's local point is transformed
            // before it is passed.
            bar.InitMoveMode(PreBattleLightBallBar.EndPositionRule.MultiPlayer, default, bar.Transform.TransformPoint(new(600, 200, 0)));
            bar.ShowBall();
            bar.StartMove();
        });
    }
}
