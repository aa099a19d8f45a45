using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerNameRequest : RequestBase
{
    [ProtoMember(10)] public string? nameToChange;

    /// <summary>A new player wants to see the lobby first, not the first battle.</summary>
    [ProtoMember(20)] public bool skipsFirstBattle;

    public ChangePlayerNameRequest() { }

    public ChangePlayerNameRequest(string? nameToChange) => this.nameToChange = nameToChange;

    public override int Code => (int)RelayOperationCode.ChangePlayerNameOperation;
}
