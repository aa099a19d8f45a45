/*
 * Seats one local player and fills the other seats with OpponentType, which derived classes
 * replace; SetInputs writes one entry per player, and ShouldShowUI reads them.
 */
namespace ZarnGame.Battle;

/// <summary>A battle that this device alone decides, against bots that only walk.</summary>
public class ClientLocalBattleController : ClientBattleControllerBase
{
    public override bool IS_SYNCING => false;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Local;

    public override EBattleConnectionType GetMapConnectionType() => EBattleConnectionType.Local;

    public override bool IS_PLAYABLE_BATTLE => true;

    public override bool ShouldShowUI => inputTypes.Contains(BattleInputType.LocalPlayer);

    protected virtual BattleInputType OpponentType => BattleInputType.WalkingBot;

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        // Entries follow seat order: three players give LocalPlayer, WalkingBot, WalkingBot.
        for (var i = 0; i < battleSetting.playerInfoList.Count; i++) inputTypes.Add(i == 0 ? BattleInputType.LocalPlayer : OpponentType);
    }
}
