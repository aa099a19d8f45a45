/*
 * Answers a deck change with the result and, if given, a deck record, which stays null when only a
 * result code is passed.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ModifyDeckResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public DeckDBEntity? DBEntity;

    public ModifyDeckResponse() { }

    public ModifyDeckResponse(GameOPResultCode result, DeckDBEntity? dbEntity = null)
    {
        Result = result;
        DBEntity = dbEntity;
    }

    public override int Code => (int)RelayOperationCode.ModifyDeckOperation;
}
