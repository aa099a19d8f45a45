namespace ZarnGame.Client;

/// <summary>The player at this device, in a battle that runs here.</summary>
public class LocalBattleInput : OskraBattleInputExecutorBase
{
    public override bool isSelf => true;

    public override Type attachUIType => typeof(BattleInputPanel1);

    protected virtual bool UpgradesWondersAlone => ClientDataController.Instance.clientLocalData.autoUpgradeWonder;

    /// <summary>Questions with only one sensible answer are answered automatically.</summary>
    public override void WaitingBuildWonder(PlayerBase targetPlayer, SelectBuildWonderDA question)
    {
        if (WonderAnswer.Find(ownPlayer, targetPlayer, question, UpgradesWondersAlone) is { } answer) handler?.HandleAction(answer);
        else base.WaitingBuildWonder(targetPlayer, question);
    }
}
