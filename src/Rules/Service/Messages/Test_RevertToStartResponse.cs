/*
 * Answers Test_RevertToStartRequest with a result code, the revert type and the decks.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_RevertToStartResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public int revertType;
    /// <summary>
    /// Starts empty instead of null, so a message that was read without decks still has a table.
    /// </summary>
    [ProtoMember(30)] public SortedDictionary<int, DeckDBEntity> decks = [];

    public Test_RevertToStartResponse() { }

    public Test_RevertToStartResponse(GameOPResultCode result, int revertType = 0, SortedDictionary<int, DeckDBEntity>? decks = null)
    {
        this.result = result;
        this.revertType = revertType;
        // Keeps the table from becoming null when no decks are given.
        this.decks = decks ?? [];
    }

    public override int Code => (int)RelayOperationCode.Test_RevertToStartOperation;
}
