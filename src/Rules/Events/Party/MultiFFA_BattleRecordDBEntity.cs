using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Links a party battle to its player, its season and its replay.</summary>
[ProtoContract]
public class MultiFFA_BattleRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string player_key { get; set; } = "";
    [ProtoMember(110)] public int multi_main_key { get; set; }
    [ProtoMember(120)] public int multi_player_key { get; set; }
    [ProtoMember(210)] public int replay_main_key { get; set; }
}
