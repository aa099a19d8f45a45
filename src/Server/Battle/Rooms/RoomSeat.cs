using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>What a room stores about one seat beyond its <see cref="BattlePlayerInfo"/>.</summary>
[ProtoContract]
public sealed class RoomSeat
{
    [ProtoMember(1)] public string PlayerKey { get; set; } = "";

    [ProtoMember(2)] public int DeckKey { get; set; }

    /// <summary>How the computer plays the seat; <c>null</c> for a person.</summary>
    [ProtoMember(3)] public string? PersonalityId { get; set; }

    /// <summary>The parameters of the request that started the search.</summary>
    [ProtoMember(4)] public List<string> OtherParams { get; set; } = [];

    [ProtoMember(5)] public bool HasLeft { get; set; }

    /// <summary>Kept for a resume once it has been applied and sent; <c>null</c> before.</summary>
    [ProtoMember(6)] public BattleConclusionContainer? Conclusion { get; set; }

    public bool IsPerson => PersonalityId == null;
}
