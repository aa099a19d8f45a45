using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Clears the "new" mark of cards; <see cref="missionIDList"/> holds card ids.</summary>
[ProtoContract]
public sealed class CancelNewCardFlagRequest : RequestBase
{
    [ProtoMember(10)] public List<int>? missionIDList;

    public CancelNewCardFlagRequest() { }

    public CancelNewCardFlagRequest(List<int>? missionIDList) => this.missionIDList = missionIDList;

    public override int Code => (int)RelayOperationCode.CancelNewCardFlagOperation;
}
