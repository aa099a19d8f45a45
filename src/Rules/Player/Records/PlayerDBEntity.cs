using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's account.</summary>
[ProtoContract]
public class PlayerDBEntity
{
    [ProtoMember(10)] public string PlayerKey { get; set; } = "";
    [ProtoMember(2010)] public string AccountName { get; set; } = "";
    [ProtoMember(2020)] public int AccountLevel { get; set; }
    [ProtoMember(2030)] public int AccountExp { get; set; }
    [ProtoMember(2050)] public int PortraitID { get; set; }
    [ProtoMember(3020)] public int ELO { get; set; }
    [ProtoMember(3030)] public int HighestELO { get; set; }
    [ProtoMember(4010)] public int AccountMoney { get; set; }
    [ProtoMember(4020)] public int AccountDiamond { get; set; }
    [ProtoMember(4025)] public int AccountGachaTicket { get; set; }
    [ProtoMember(4050)] public int AccountSoul { get; set; }
}
