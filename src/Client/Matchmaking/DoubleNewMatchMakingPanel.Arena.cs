using Engine;

namespace ZarnGame.Client;

// The left side: the player's arena and rating, or in a friend fight the opponents and the board.
public partial class DoubleNewMatchMakingPanel
{
    /// <summary>The id of the <see cref="LobbyFeature"/> that opens the fair fight's leaderboard and says when there is one.</summary>
    private const string FairFightBoard = "fairFightLeaderboard";

    [Part] private Image sky = null!;
    [Part] private Image arenaMap = null!;
    [Part] private Text arenaName = null!;
    [Part] private LocalizationWithParam txtArenaLevelName = null!;
    [Part] private NotFilledImgProgressBarPanel ELOProgressBar = null!;
    [Part] private SceneObject ELOPanel = null!;
    [Part] private SceneObject ArenaRankPanel = null!;
    [Part] private LocalizationWithParam oppentsNamesText = null!;
    [Part] private Text HomeLandOpenPrompt = null!;
    [Part] private RectTransform showInfoTargetRect = null!;
    [Part] private SceneObject leaderboardButtonForFairFight = null!;

    private static bool IsFairFightBoardOpen => LobbyFeatures.Find(FairFightBoard) is { IsButtonShown: true };

    /// <summary>The battle's board is one of these. Off the ladder, it is the home board if that is switched on.</summary>
    private List<int> Boards =>
        matchMakingPanelMode != MatchMakingPanelMode.Normal && Player.playerSetting is { IsUsingHomeLandMap: true } ? [HomelandGrid.BoardId]
        : IsFriendFight ? EGameMode.PvPFreindFight.GetExcel()!.mapIds
        : EArenaType.Standard.RowOf(EArenaType.Standard.LevelOf(PendingBattleGains.Instance.ELO)).mapIds;

    public void RefreshArenaRecord()
    {
        const EArenaType Ladder = EArenaType.Standard;
        ELOPanel.Active = ArenaRankPanel.Active = !IsFriendFight;
        oppentsNamesText.Object.Active = HomeLandOpenPrompt.Object.Active = IsFriendFight;
        if (IsFriendFight) HomeLandOpenPrompt.Content = HomelandLine();
        leaderboardButtonForFairFight.Active = matchMakingPanelMode == MatchMakingPanelMode.Normal && IsFairFightBoardOpen;

        var elo = PendingBattleGains.Instance.ELO;
        var level = Ladder.LevelOf(elo);
        new RatingBar(ELOProgressBar, Ladder).Show(elo, elo);
        txtArenaLevelName.Init($"{level}");
        sky.Sprite = Ladder.SkyOf(level);
        arenaName.Content = Ladder.RowOf(level).arenaStyleName;
    }

    public void OnClick_ShowInfoRegion() => showInfoTargetRect.Explain(Localizer.GetLocalization("UIPlayerInfo", "TrophyDesc"));

    public void OnClick_ArenaInfo() => LobbyFeatures.Open("arenaInfo");

    public void Onclick_FairFightLeaderBoard() => LobbyFeatures.Open(FairFightBoard);

    public static string HomelandLine() => Localizer.GetLocalization("UIHomeland", "HomeLandTitle") + HomelandName();

    private static string HomelandName() => Player.playerSetting is { IsUsingHomeLandMap: true } setting
        ? HomelandScreens.LayoutName(Player.playerDecoDeck?.GetValueOrDefault(setting.UsingHomelandIndex)?.DecoDeckName ?? "")
        : Localizer.GetLocalization("UIHomeland", "Close");
}
