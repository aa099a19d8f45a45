/*
 * Gives testers buttons that start battles in different ways: a fake result sent to the server,
 * battles started through the battle bridge, and searches that go through the ordinary matchmaking
 * request. Init supplies the deck key that most buttons use, so it must run before any of them.
 * The control method is static state of BattleController, and this panel only displays and
 * switches it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The testers' ways into a battle, folded away behind one button. The server serves most of them only when started for developers.</summary>
[NeedsRect]
public class MatchTestArea : Component
{
    [Part] private SceneObject tools = null!;
    [Part] private Text txtCurrentBattleControllMode = null!;
    [Part] private UIforAI uIforAI = null!;
    [Part] private UIforCustomFight uiForCustomFight = null!;
    [NotCopied] private int deckKey;

    public UIforAI UIforAI => uIforAI;

    /// <summary>
    /// Hands the same deck to both sub-panels and rewrites the control method's label. It can be
    /// called again at any time, and must be when the chosen deck changes, since the key is stored
    /// here.
    /// </summary>
    public void Init(int deckKey)
    {
        this.deckKey = deckKey;
        Object.Active = GameDefinitions.Instance.AI_TEST_IS_ON;
        uIforAI.Init(deckKey);
        uiForCustomFight.Init(deckKey);
        txtCurrentBattleControllMode.Content = $"{BattleController.battleControlMethodType}";
    }

    public void OnClick_Fold() => tools.Active = !tools.Active;

    public void OnClick_TestBattle(bool isWin) =>
        new Test_BattleRequestAndResonseHandler(deckKey, isWin, static _ =>
        {
            // The answer can arrive after the tester has gone to another screen, so the record is
            // refreshed only if the match panel is still the current one.
            if (Screens.currentPanel is DoubleNewMatchMakingPanel panel) panel.RefreshArenaRecord();
        }).Send();

    public void OnClick_StartTutorFight()
    {
        if (IsDeckViable()) BattleBridgeController.Instance.StartTutorialFakeBattle(deckKey);
    }

    /// <summary>
    /// This and the next button pass a deck constant from TesterDecks in place of the chosen deck,
    /// so deckKey plays no part.
    /// </summary>
    public void Onclick_Match2AI() => Search(EGameMode.PvP, TesterDecks.AgainstAI);

    public void Onclick_MatchPrentendPvAI() => Search(EGameMode.PvP, TesterDecks.AgainstComputerAccount);

    public void OnClick_EBattleControlMethodType()
    {
        // Swaps the two methods and leaves any other value as it is, so a third method would need
        // its own arm to be reachable from here.
        BattleController.battleControlMethodType = BattleController.battleControlMethodType switch
        {
            EBattleControlMethodType.Kestrande => EBattleControlMethodType.Pellow,
            EBattleControlMethodType.Pellow => EBattleControlMethodType.Kestrande,
            var other => other,
        };
        // Running Init again with the same deck is what brings the label up to date.
        Init(deckKey);
    }

    public void OnClick_StartTest_2v2_Train()
    {
        if (IsDeckViable()) BattleBridgeController.Instance.Start2v2Battle_Local(deckKey, -1);
    }

    public void OnClick_StartTest_2v2_3AI()
    {
        if (IsDeckViable()) Search(EGameMode.MultiPlayerTest, deckKey);
    }

    public void OnClick_StartTest_2v2_Match()
    {
        if (IsDeckViable()) Search(EGameMode.MultiPlayerConnectTest, deckKey);
    }

    public void OnClick_StartTest_1v1v1_AI() => Search(EGameMode.MultiPlayer_FFA_AI, deckKey);

    public void OnClick_StartTest_1v1v1_Match()
    {
        // Needs both a season and the player's own data for it. If either is null, a message
        // appears and nothing is sent.
        if (Player is { ffaMainData: { } season, ffaPlayerData: not null })
        {
            // The first Night deck is used here instead of deckKey, and the season's key travels
            // as the only extra parameter.
            Search(EGameMode.MultiPlayer_FFA_Connect, Player.GetFirstDeckByType(EDeckType.Night).Key, [$"{season.key}"]);
        }
        else Screens.ShowMessage("FFA Not Exist");
    }

    public void OnClick_FFA_AddELO() => new AddPartyRatingRequestAndResponseHandler().Send();

    private bool IsDeckViable() => Player.CheckDeckIsViable(deckKey).IsGeneralSuccsess();

    private static void Search(EGameMode mode, int deck, List<string>? parameters = null) =>
        new StartMatchmakingRequestAndResponseHandler(deck, mode, parameters).Send();
}
