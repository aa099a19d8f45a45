/*
 * Turns the request's cheat code into a tutorial step, runs it on the sender's data and copies the
 * step's answer into the response. A final reward or a chest is handed over only after the step
 * has run.
 */
namespace ZarnGame.Server;

/// <summary>Runs a step of the tutorial. It is recorded whatever the request asks, so nothing is paid twice.</summary>
public sealed class TutorialCheatHandler : RequestHandler<TutorialCheatRequest, TutorialCheatResponse>
{
    protected override GameOPResultCode Handle(TutorialCheatRequest request, TutorialCheatResponse response, Account sender)
    {
        var step = TutorialCheatGOPBase.Create(request.cheatCode, addSkipFlag: true);
        // A code without a step, and the two steps that give all items or decos on a server not
        // for developers, are refused before anything changes.
        if (step is null || (step is Tutorial_GetAllItems_CheatGOP or Tutorial_GetAllDecos_CheatGOP && !Server.Options.ForDevelopers))
            return GameOPResultCode.ThisFunctionIsNotExist;
        if (step.IsOfEarlierTutorial && sender.Player.tutorialType == GameDefinitions.NewestTutorial) return GameOPResultCode.ThisFunctionIsNotExist;

        step.execute(sender.Data);
        var answer = step.GenerateResponse();
        response.cheatCode = answer.cheatCode;
        response.addSkipFlag = answer.addSkipFlag;
        response.finalReward = answer.finalReward;
        if (answer.finalReward is { } reward) Get<Rewards>().Grant(sender, reward);
        if (step.ChestType is { } chestType) response.chest = GiveChest(sender, chestType);
        return answer.result;
    }

    private ChestDBEntity GiveChest(Account account, string type)
    {
        // The roll uses the player's arena level, and gets its status and origin before the chest
        // table receives it.
        var roll = ChestRewardFunction.CreateNewChest_FromPreset(type, account.Player.ArenaLV, account.Data);
        roll.chestBaseData.ActiveStatus = EChestActiveStatus.Cycle_Idle;
        roll.chestBaseData.obtainFromType = EChestObtainFromType.Special;
        return Get<ChestTable>().Give(account, roll);
    }
}
