/*
 * Opens the choice of blessings by queueing the action that puts the battle into its choosing
 * state, in which StartGame_ChooseBless_PIAction is allowed.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class StartGame_AskingBless_PIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        // The choice closes once this holds an entry per player input, so leftovers would close it
        // too early.
        controller.startGamePlayerSelection.Clear();
        controller.EnqueueDisplayAction(new StartGame_BlessSelection_DA());
        return GameOPResultCode.Success;
    }

    public override string GetPIALog() => base.GetPIALog() + "======================Choose BUFF =====================";
}
