using Engine;

namespace ZarnGame.Client;

/// <summary>A picture inside a mission's description. One with an unknown id is blank, but keeps its place in the row.</summary>
[NeedsRect]
public abstract class MissionSubMessageImageBase : Component
{
    public abstract void Init(MissionSubMessageParam param);
}

/// <param name="param">The id that the token names.</param>
public readonly record struct MissionSubMessageParam(MissionSubMessageType subType, string param)
{
    public override string ToString() => $"SubmessgeType = {subType}, param = {param}";
}

public enum MissionSubMessageType
{
    text = 0,
    cardImage = 1,
    slotImage = 2,
}
