using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The stored records of one player, person or computer.</summary>
[ProtoContract]
public sealed class Account
{
    /// <summary>What the shared operations run on. It holds no password and no login token.</summary>
    [ProtoMember(1, IsRequired = true)] public PlayerData Data { get; set; } = new();

    [ProtoMember(2)] public bool IsComputer { get; set; }

    public PlayerDBEntity Player => Data.playerDBEntity!;

    public string Key => Player.PlayerKey;
}
