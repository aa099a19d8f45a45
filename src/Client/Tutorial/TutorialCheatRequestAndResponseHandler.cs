/*
 * Sends one step of the tutorial and, on success, executes the same step on the local player.
 * OnSuccess then chooses by the step's type whether the reward is applied at once, applied after a
 * reveal or left with the lobby, notifies the listeners and passes on a chest. Handle comes last
 * with the presentation of the next arena, for the one step that leads there.
 */
namespace ZarnGame.Client;

/// <summary>Reports a step of the tutorial, repeats it on the client's copy of the player, and shows what it gave.</summary>
public sealed class TutorialCheatRequestAndResponseHandler(string cheatCode, bool skipFlag, Action<TutorialCheatResponse>? callback = null)
    : TemplateRequestAndResponseHandler<TutorialCheatResponse>(callback)
{
    private const string RewardChest = "mix_tutorial_reward";
    private const float MessageSeconds = 3;

    public override bool BlocksInput => OpensNextArena || (cheatCode == Tutorial_FinishChangeName_CheatGOP.FLAG_NAME
        && TutorialType is TutorialFightsPopup.TutorialType or GameDefinitions.NewestTutorial);

    /// <summary>
    /// Needs a loaded player entity, and is read anew at each use.
    /// </summary>
    private static int TutorialType => Player.playerDBEntity!.tutorialType;
    private bool OpensNextArena => cheatCode == Tutorial_FinishBattle_3_CheatGOP.FLAG_NAME && TutorialType == TutorialFightsPopup.TutorialType;

    public override void Send() => Send(new TutorialCheatRequest(cheatCode, skipFlag));

    protected override void Handle(TutorialCheatResponse response)
    {
        base.Handle(response);
        // FlagIsExist counts too, so a step that was already recorded still leads on to the arena.
        if (OpensNextArena && response.result is GameOPResultCode.Success or GameOPResultCode.FlagIsExist) ShowNextArena();
    }

    protected override void OnSuccess(TutorialCheatResponse response)
    {
        var step = TutorialCheatGOPBase.Create(response.cheatCode, response.addSkipFlag);
        // Without a step nothing is executed and no case below matches, but the notification and
        // the chest still follow.
        step?.ExecuteFromResponse(Player, response);
        var reward = response.finalReward ?? new();
        switch (step)
        {
            case Tutorial_MixTutorial_GetReward_CheatGOP:
                Reveal(reward, Player);
                break;
            case Tutorial_FinishChangeName_CheatGOP:
                // Taken now, because the callback runs later: reading Player there would make the
                // comparison in Reveal pass even for a replaced player.
                var owner = Player;
                Screens.GetPopup<SingleRewardPopup>().SetSingleReward(
                    new() { ChestTypeID = RewardChest, obtainFromType = EChestObtainFromType.Special }, () => Reveal(reward, owner));
                Screens.PopupDirectly<SingleRewardPopup>();
                break;
            case Tutorial_GetAllItems_CheatGOP:
                ApplyReward(reward);
                Screens.GetPopup<GetRewardEventPopup>().Init(reward, cheatCode);
                Screens.PopupDirectly<GetRewardEventPopup>();
                break;
            case Tutorial_FinishBattle_CheatGOP:
                // The lobby applies it when it lets it fly to the resource bar.
                Screens.GetPanel<MainPanel>().StoreFinalReward(reward);
                // Parts of 50 and 30 diamonds beside some cards give 80.
                var diamonds = reward.rewards.Where(static part => part.rewardType == FinalRewardType.Diamond).Sum(static part => part.quantity);
                Screens.ShowLifeTimeMessage(string.Format(Localizer.GetLocalization("UITutorial", "StartingDiamonds"), diamonds), MessageSeconds);
                break;
            case Tutorial_Arena2_Story_GetReward_CheatGOP or Tutorial_GetAllDecos_CheatGOP:
                ApplyReward(reward);
                break;
            // This bonus and the next only open their popup; the reward isn't applied here.
            case Tutorial_NewbieShopBonus_CheatGOP:
                Screens.PopupDirectly<TripleDiamondPopup>();
                break;
            case Tutorial_QuibSkinBonus_CheatGOP:
                Screens.PopupDirectly<KorrinelSkinPromotePopup>();
                break;
        }
        // Before the lobby lets the stored reward fly, or the resource bar would count up before it has arrived.
        ClientDataController.Instance.NotifyChanged(PlayerChange.All);
        if (response.chest is { } chest) BringChest(chest);
    }

    private static void BringChest(ChestDBEntity chest)
    {
        var lobby = Screens.GetPanel<MainPanel>();
        lobby.SaveFadeInChest([chest]);
        // If the lobby is already on top it is told at once; otherwise the chest stays stored with
        // it.
        if (Screens.GetTopUIType() == typeof(MainPanel)) lobby.ApplyStoredRewards();
    }

    /// <param name="owner">A reconnect during the reveal replaces it by data that holds the reward already.</param>
    private static void Reveal(FinalRewardData reward, PlayerData owner) => GetRewardPanel.ShowRewards(reward, () =>
    {
        if (Player == owner) ApplyReward(reward);
    }, RewardChest);

    private static void ApplyReward(FinalRewardData reward)
    {
        // Comes before the notification, so that listeners find the reward in the player's data.
        new ApplyFinalRewardGOP(reward).execute(Player);
        ConnectionController.Instance.UpdatePlayerStat(reward);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Cards);
    }

    private static void ShowNextArena()
    {
        // The alert is filled before it opens and animated after. Its rise from 180 to 220 is
        // fixed, not read from the player.
        var alert = Screens.GetPopup<ArenaLevelUpAlertPanelNew>();
        alert.Init(beforeELO: 180, afterELO: 220, static () => ArenaLevelUpInfoPanel.Open(level: 0, callback: null), Screens.GetPanel<MainPanel>().OnShowOver);
        Screens.PopupDirectly<ArenaLevelUpAlertPanelNew>();
        alert.StartAnim();
    }
}
