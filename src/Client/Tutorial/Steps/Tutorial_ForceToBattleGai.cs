namespace ZarnGame;

/// <summary>Starts the first story battle, or finishes if the player has played it.</summary>
public class Tutorial_ForceToBattleGai : Tutorial_SubFunctionBase
{
    private const string CampaignId = "Campaign11";

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        if (ClientDataController.Instance.fromServerData.playerData.campaignDBEntity?.ContainsKey(CampaignId) == true) FinishThisSubFunction();
        else Tutorial_ForceToBattle.StartCampaign(CampaignId);
    }
}
