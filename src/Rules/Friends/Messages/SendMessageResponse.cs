/*
 * Answers SendMessageRequest with a result code and message histories.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendMessageResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// Histories are grouped by a string key, with a separate message list under each one; null if
    /// only a result was given.
    /// </summary>
    [ProtoMember(20)] public Dictionary<string, List<UserMessageDBEntity>>? historyMessageOfFriends;

    public SendMessageResponse() { }

    public SendMessageResponse(GameOPResultCode result, Dictionary<string, List<UserMessageDBEntity>>? historyMessageOfFriends = null)
    {
        Result = result;
        this.historyMessageOfFriends = historyMessageOfFriends;
    }

    public override int Code => (int)RelayOperationCode.SendMessageOperation;
}
