using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SetLastUsedDeckKeyRequest : RequestBase
{
    [ProtoMember(5)] public LastDeckType deckType;
    [ProtoMember(10)] public int deckKey;

    public SetLastUsedDeckKeyRequest() { }

    public SetLastUsedDeckKeyRequest(LastDeckType deckType, int deckKey = 0)
    {
        this.deckType = deckType;
        this.deckKey = deckKey;
    }

    public override int Code => (int)RelayOperationCode.SetLastUsedDeckKeyOperation;
}

public enum LastDeckType
{
    NormalBattle = 0,
    SingleModeBattle = 1,
    GuildBossBattle = 2,
}
