using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>A player has lost the connection to the battle room, or is back.</summary>
[ProtoContract]
public sealed class AbsentPlayersEvent : EventBase
{
    /// <summary>The player indices of all who are missing now.</summary>
    [ProtoMember(10)] public List<int> absentPlayers = [];

    public AbsentPlayersEvent() { }

    public AbsentPlayersEvent(List<int> absentPlayers) => this.absentPlayers = absentPlayers;

    public override int Code => (int)RelayEventCode.AbsentPlayersEvent;
}
