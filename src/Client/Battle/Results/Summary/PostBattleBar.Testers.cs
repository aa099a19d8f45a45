/*
 * Builds a finished battle of two invented players and runs it through Init and ShowPostBar of the
 * enclosing result popup. The Fake methods only pick a type, a winner or a mode for Preview, which
 * leaves the choice in cheatMode and cheatType.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>What leaving a previewed result plays.</summary>
public enum ECheatResultType
{
    NormalPVP = 0,
    TutorialAirplane = 1,
    TutorialArenaUp = 2,
    NormalArenaUp = 3,
}

// Previews of the result screens on a made-up battle.
public partial class PostBattleBar
{
    [field: NotCopied]
    public bool cheatMode { get; private set; }

    [field: NotCopied]
    public ECheatResultType cheatType { get; private set; }

    public void FakePopup(int winnerRace) => Preview(ECheatResultType.NormalPVP, winnerRace);

    public void FakePopup_TutorialAirplane() => Preview(ECheatResultType.TutorialAirplane);

    public void FakePopup_TutorialArenaUp() => Preview(ECheatResultType.TutorialArenaUp);

    public void FakePopup_NormalArenaUp() => Preview(ECheatResultType.NormalArenaUp);

    /// <summary>
    /// Keeps the cheatType of the preview before it, since the bar's Init clears only cheatMode.
    /// </summary>
    public void FakeSingleMode() => Preview(cheatType, mode: EGameMode.PvAISpecialSingleMode);

    private void Preview(ECheatResultType type, int winnerRace = 0, EGameMode mode = EGameMode.Normal)
    {
        var rival = FinishedBattle.Player(1, "AVBV", hero: 1603, life: 10, maxLife: 54321, accountLevel: 76);
        // In this mode the bar lets the player marked isAI grieve, whoever has won.
        rival.info.isAI = mode == EGameMode.PvAISpecialSingleMode;
        var battle = new FinishedBattle(mode, FinishedBattle.Player(0, "A", hero: 1601, life: 101, maxLife: 12345), rival);
        var popup = GetComponentInParent<BattleResultPopup>(includeInactive: true)!;
        popup.Init(battle, new GameOverDA(winnerRace, isTimeUp: false, isSurrender: false, isForceByServer: false));
        // Set after popup.Init, because the bar's own Init, called from there, turns cheatMode
        // off.
        cheatMode = true;
        cheatType = type;
        popup.ShowPostBar(null);
    }
}
