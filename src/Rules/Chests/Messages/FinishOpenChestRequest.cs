/*
 * Asks to finish an opened chest and brings the player's card choices along. The choices may be
 * null, which FinalRewardFunction.GetFromChest takes as an empty selection.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishOpenChestRequest : RequestBase
{
    [ProtoMember(10)] public int chestKey;
    [ProtoMember(20)] public PlayerSeleteOrChangeForChest? selectionForChest;

    public FinishOpenChestRequest() { }

    public FinishOpenChestRequest(int chestKey, PlayerSeleteOrChangeForChest? selectionForChest = null)
    {
        this.chestKey = chestKey;
        this.selectionForChest = selectionForChest;
    }

    public override int Code => (int)RelayOperationCode.FinishOpenChestOperation;
}
