/*
 * Opens the versus popups with sample players and freezes them once their entrance has played.
 * Each step clears the popup stack before it opens its own popup, then sets the arena, introduces
 * the players and starts a routine that waits for the moment to hold. The step for a board that
 * isn't ready leaves out all but the popup itself.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The versus screens, held at the moment before they part.</summary>
public sealed class VersusScene : InterfaceScene
{
    /// <summary>
    /// Seat 0 is both the player at this device and the one who goes first. The popup fades in only
    /// after every seat has its data.
    /// </summary>
    public static void Introduce(PreBattlePopupBase popup, int players)
    {
        for (var seat = 0; seat < players; seat++) popup.InitPlayerData(Token(seat), isSelf: seat == 0, isFirst: seat == 0);
        popup.FadeIn();
    }

    public static BattleCharacter Token(int seat)
    {
        // The token's object is inactive from the start; the token serves here to carry a sample
        // player's data.
        var token = (BattleCharacter)new SceneObject("Token") { Active = false }.AddComponent(new BattleCharacter());
        token.SetPlayerData(SamplePlayers.At(seat));
        return token;
    }

    protected override void BuildScreens()
    {
        ShowDuel(PreBattleMapType.Normal);
        Step("Reward quest", () => ShowDuel(PreBattleMapType.Mission));
        Step("Board not ready", () =>
        {
            Manager.ClearStack_ForceVer();
            Manager.PopupDirectly<PreBattlePopupNew>();
        });
        Step("Four players", () =>
        {
            Manager.ClearStack_ForceVer();
            var popup = Manager.PopupDirectly<PreBattlePopupNew_Multi>()!;
            popup.SetArena(new BattleSetting { gameMode = EGameMode.MultiPlayer_FFA_Connect, overrideMapID = 101 });
            Introduce(popup, players: 4);
            // Setting the animator's speed to 0 holds the picture once the gold ratio has reached
            // 1.
            popup.StartRoutine(When(() => popup.GoldRatioForAnimation >= 1, () => popup.Animator!.Speed = 0));
        });
    }

    private void ShowDuel(PreBattleMapType type)
    {
        Manager.ClearStack_ForceVer();
        var popup = Manager.PopupDirectly<PreBattlePopupNew>()!;
        popup.SetArena(new BattleSetting { gameMode = EGameMode.PvPFairFight, overrideMapID = 2 }, type);
        Introduce(popup, players: 2);
        // TrueForAll also holds for an empty list, so the players are introduced before the wait
        // begins.
        popup.StartRoutine(When(() => popup.playerList.TrueForAll(static side => side.ChooseSideAnimFinish), popup.StopAllRoutines));
    }

    /// <summary>
    /// Waits for the condition, then acts a single time and ends.
    /// </summary>
    private static IEnumerator When(Func<bool> condition, Action act)
    {
        yield return Wait.Until(condition);
        act();
    }
}
