/*
 * Invites another player to a fight, along with a fair-fight flag, an ad key and a rewarded flag.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendFriendFightRequest : RequestBase
{
    [ProtoMember(10)] public string? player2ID;
    [ProtoMember(20)] public bool fightFair;
    [ProtoMember(30)] public int adKey;
    [ProtoMember(40)] public bool isRewarded;

    public SendFriendFightRequest() { }

    /// <summary>
    /// Callers that pass only the player ID get false, 0 and false for the rest.
    /// </summary>
    public SendFriendFightRequest(string? player2ID, bool fightFair = false, int adKey = 0, bool isRewarded = false)
    {
        this.player2ID = player2ID;
        this.fightFair = fightFair;
        this.adKey = adKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.SendFriendFightOperation;
}
