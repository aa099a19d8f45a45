/*
 * Choice of a replay list, sent in GetListReplayRequest and carried again in
 * GetListReplayResponse. IsEqual lets two choices be matched by the four members that pick the
 * list.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Which list of replays to fetch.</summary>
[ProtoContract]
public sealed class GetListReplaySetting
{
    [ProtoMember(20)] public int limit;
    [ProtoMember(30)] public EReplayListType replayType;
    /// <summary>
    /// Starts as Normal in both constructors, so a setting that names no mode asks for normal
    /// battles.
    /// </summary>
    [ProtoMember(40)] public EGameMode gameMode = EGameMode.Normal;
    [ProtoMember(50)] public int arenaLv;
    [ProtoMember(60)] public bool getAllData;
    [ProtoMember(70)] public int otherParam;

    public GetListReplaySetting() { }

    public GetListReplaySetting(
        int limit,
        EReplayListType replayType = default,
        EGameMode gameMode = EGameMode.Normal,
        int arenaLv = 0,
        bool getAllData = false,
        int otherParam = 0)
    {
        this.limit = limit;
        this.replayType = replayType;
        this.gameMode = gameMode;
        this.arenaLv = arenaLv;
        this.getAllData = getAllData;
        this.otherParam = otherParam;
    }

    /// <summary>
    /// The fields are numbers, enums and a flag, so this shallow copy shares nothing with the first
    /// object. A reference-type field added later would be shared.
    /// </summary>
    public GetListReplaySetting Clone() => (GetListReplaySetting)MemberwiseClone();

    /// <summary>Whether both ask for the same list; <see cref="getAllData"/> and <see cref="otherParam"/> are not compared.</summary>
    public bool IsEqual(GetListReplaySetting? other) =>
        other != null && (limit, replayType, gameMode, arenaLv) == (other.limit, other.replayType, other.gameMode, other.arenaLv);
}
