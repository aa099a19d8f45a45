/*
 * Asks for replays of a territory activity, narrowed by player group, order and stage. With only
 * activityKey given, it asks for PlayerSelf, sorted by Time, with stage key 0.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryReplayRequest : RequestBase
{
    [ProtoMember(1)] public int activityKey;
    [ProtoMember(2)] public TerritoryReplayPlayerType playerType;
    [ProtoMember(3)] public TerritoryReplaySortType sortType;
    [ProtoMember(4)] public int stageKey;

    public GetTerritoryReplayRequest() { }

    public GetTerritoryReplayRequest(
        int activityKey,
        TerritoryReplayPlayerType playerType = default,
        TerritoryReplaySortType sortType = default,
        int stageKey = 0)
    {
        this.activityKey = activityKey;
        this.playerType = playerType;
        this.sortType = sortType;
        this.stageKey = stageKey;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryReplayOperation;
}

/// <summary>
/// The numbers travel in the request, so they must stay the same on both sides. Time is 0 and thus
/// the default.
/// </summary>
public enum TerritoryReplaySortType
{
    Time = 0,
    Score = 1,
    MostView = 2,
}

/// <summary>
/// Any is an ordinary value here and not the default; a request that names no group means
/// PlayerSelf.
/// </summary>
public enum TerritoryReplayPlayerType
{
    PlayerSelf = 0,
    PlayerUnion = 1,
    Any = 2,
}
