namespace ZarnGame.Client;

/// <summary>Starts the first battle of the player's tutorial, or finishes if they have played it.</summary>
public class Tutorial_ForceToBattleGai : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        var player = Player;
        var firstBattle = GameDefinitions.Instance.Get_FIRST_CAMPAIGN_BATTLE_ID(player);
        if (player.campaignDBEntity?.ContainsKey(firstBattle) == true) FinishThisSubFunction();
        else Tutorial_ForceToBattle.StartCampaign(firstBattle);
    }
}
