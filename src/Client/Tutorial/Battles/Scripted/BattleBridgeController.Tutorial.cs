/*
 * Chooses the local battle for an account in the tutorial and brings the player back to the lobby
 * after it. The choice rests on the tutorial type and the flags of fights already won. A scripted
 * battle builds its own setting before it starts, while an account with no script left gets a free
 * battle against the AI.
 */
namespace ZarnGame.Client;

public partial class BattleBridgeController
{
    /// <summary>Starts the local battle that the account's tutorial type and progress call for.</summary>
    public void StartTutorialFakeBattle(int deckKey)
    {
        // Types 0 and 1 ignore the flags. Type 2 goes through two battles: without FirstBattle it
        // gets the first, with FirstBattle but not SecondBattle the second, and with both it falls
        // through to null, as types 3 to 6 do once FirstBattle is set.
        ClientTutorialFakeBattleController? scripted = (Account.tutorialType, Player.HasFlag(PlayerData.FirstBattle)) switch
        {
            (0, _) => new ClientTutorialFakeBattleController_Vundo(),
            (1, _) => new ClientTutorialFakeBattleController_Quib(),
            (2, false) => new ClientTutorialFakeBattleController_NewQuib_Battle_1(),
            (2, true) when !Player.HasFlag(PlayerData.SecondBattle) => new ClientTutorialFakeBattleController_NewQuib_Battle_2(),
            (3 or 4 or 5, false) => new ClientTutorialFakeBattleController_NewPellow_Battle_1(),
            (6, false) => new ClientTutorialFakeBattleController_MixAllVersion(),
            _ => null,
        };
        if (scripted is null)
        {
            // The free battle takes the deck with the lowest key, not deckKey.
            Start1v1Battle_TutorialAI(new ClientTutorialFakeBattleController_NewQuib_Battle_AI(), Player.playerDeck!.Keys.Min(),
                GameDefinitions.Instance.TUTORIAL_FREEBATTLE_AIPERSONALITY, ignoreExcelLv: false);
            return;
        }
        LeaveLobby();
        StartLocalBattle(scripted, scripted.SetFakePlayerBaseInfo(deckKey), scripted.selfID);
    }

    /// <summary>Leaves the result of a tutorial fight for the row of fights, which shows the progress.</summary>
    public void FinishBattleTutorial(bool isSuccess)
    {
        // Read before FinishBattlePreTo ends the battle. A loss passes null on.
        var wonFight = isSuccess ? battleController?.campaignController.campaignID : null;
        FinishBattlePreTo();
        ReturnToLobby(Manager.GetPopup<BattleTutorialResultPopup>(), Manager.LoadComebackUIPanelButOnlyShowMain, () =>
        {
            if (Account.tutorialType == GameDefinitions.NewestTutorial) TutorialFightsV2Popup.UpdateTutorialMode(wonFight);
        });
    }
}
