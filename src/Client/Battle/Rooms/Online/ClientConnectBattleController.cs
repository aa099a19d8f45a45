/*
 * Decides who plays each seat as seen from this client, and which modes report mission progress.
 * SetInputs adds one input type for each entry of playerInfoList, in the list's order.
 */
namespace ZarnGame.Client;

/// <summary>An online battle against other players.</summary>
public class ClientConnectBattleController : ClientRoomBattleController
{
    public override bool ReportsMissionProgress => battleSetting.gameMode
        is not (EGameMode.PvPFreindFight or EGameMode.PvAISpecialSingleMode or EGameMode.GuildBossFight or EGameMode.PvPFreindFairFight);

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        var self = battleSetting.playerInfoList.FindLast(info => info.playerAccountId == yourAccountID && !info.isAI);
        // The first matching arm wins. If the own human seat has canControlAI false, computer
        // seats count as other players, even those under the own account; without an own human
        // seat, the later arms decide.
        inputTypes.AddRange(battleSetting.playerInfoList.Select(info => info switch
        {
            { isAI: false } when info.playerAccountId == yourAccountID => BattleInputType.Connection_Self,
            _ when !info.isAI || self is { canControlAI: false } => BattleInputType.Connection_OtherPlayer,
            _ when info.playerAccountId == yourAccountID || info.connectAIType == ConnectAIType.PretentPvAI => BattleInputType.Connection_AI_Self,
            { connectAIType: ConnectAIType.PvAI } => BattleInputType.Connection_AI,
            _ => BattleInputType.Connection_OtherPlayer,
        }));
    }
}
