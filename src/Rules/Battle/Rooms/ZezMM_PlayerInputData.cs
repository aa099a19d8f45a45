using ProtoBuf;

namespace ZarnGame;

/// <summary>What a player asks of the match-making.</summary>
[ProtoContract]
public class ZezMM_PlayerInputData
{
    [ProtoMember(10, IsRequired = true)] public EGameMode gameMode { get; set; } = EGameMode.Normal;
    [ProtoMember(20)] public DateTime startWaitngTime { get; set; }
    [ProtoMember(30)] public int usingDeckKey { get; set; }
    [ProtoMember(40)] public List<string> otherParams { get; set; } = [];

    /// <summary>Not sent: the server sets it when it builds the queue entry.</summary>
    public PlayerData? playerData { get; set; }

    public ZezMM_PlayerInputData() { }

    public ZezMM_PlayerInputData(PlayerData? playerData, EGameMode gameMode, int usingDeckKey, List<string>? otherParams)
    {
        this.playerData = playerData;
        this.gameMode = gameMode;
        this.usingDeckKey = usingDeckKey;
        this.otherParams = otherParams ?? [];
        startWaitngTime = TimeControl.GetNowTime();
    }
}
