/*
 * Runs the reward map as a battle with made-up settings. StartRewardMapBattle leaves the lobby,
 * picks a random hero, gives the controller the steps and the reward, and begins; the game-over
 * delegate then takes everything down and resumes the lobby.
 */
namespace ZarnGame.Client;

public partial class BattleBridgeController
{
    /// <summary>
    /// Used only if the tables hold no character card of functional type Normal.
    /// </summary>
    private const int DefaultRewardMapHero = 1011;

    /// <summary>Shows a throw that the server has decided; afterwards the screens come back as they were.</summary>
    /// <param name="alreadyMove">The steps of all earlier visits.</param>
    public void StartRewardMapBattle(int alreadyMove, int thisTimeMove, FinalRewardData finalReward)
    {
        LeaveLobby();

        var heroes = BaseCardExcelManager.Instance.GetCardListByCardType(ECardType.Character)
            .FindAll(static id => BaseCardExcelManager.Instance.GetDataByID(id)!.functionalType == ECardFunctionalType.Normal);
        var hero = heroes.Count > 0 ? RandomGenerator.GetRandomOneElementFromList(heroes) : DefaultRewardMapHero;
        var setting = BattleSetting.GetFakeDataForRewardMap(hero, Account.AccountName);
        setting.playerInfoList[0].bringDiceID = Player.GetNowActiveDiceModelID();

        // Reward, steps and delegate are all set before Begin, so the battle starts with them in
        // place.
        var controller = new RewardMapBattleController { finalReward = finalReward };
        controller.SetStartAndMove(alreadyMove, thisTimeMove);
        controller.OnGameOverDelegate = (_, _) => GameOverCallBackForRewardMap();
        Begin(controller, setting, localSeat: 0);
    }

    /// <summary>
    /// Undoes the start: displays and controller go first, then the panels, and the lobby resumes
    /// last.
    /// </summary>
    private void GameOverCallBackForRewardMap()
    {
        DisplayerHandler.Instance.RemoveAll();
        DestroyBattleController();
        Manager.DeleteUiPanel(typeof(RewardMapInputPanel));
        ClearBattleScreens();
        Flow.EndBattle();
        Manager.LoadComebackUIPanel();
        ResumeLobby();
    }
}
