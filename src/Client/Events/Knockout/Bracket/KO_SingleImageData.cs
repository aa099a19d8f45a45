/*
 * Holds the box pictures that a bracket's nodes share, and picks one by the state of the node. A
 * picture that isn't set comes back as null.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The pictures of a bracket node's box.</summary>
[TemplateRecord]
public class KO_SingleImageData
{
    public Sprite? sprEmptyPlayer;
    public Sprite? sprLosePlayer;
    public Sprite? sprAlivePlayer;
    public Sprite? sprIsFighting;
    public Sprite? sprNextFight;
    public Sprite? sprNotDecided;
    public Sprite? sprDicideNoPlayer;

    public Sprite? GetSprite(EKnockoutImageType type) => type switch
    {
        EKnockoutImageType.LosePlayer => sprLosePlayer,
        EKnockoutImageType.AlivePlayer => sprAlivePlayer,
        EKnockoutImageType.IsFighting => sprIsFighting,
        EKnockoutImageType.NextFight => sprNextFight,
        EKnockoutImageType.NotDecided => sprNotDecided,
        EKnockoutImageType.DecideButNoPlayer => sprDicideNoPlayer,
        _ => sprEmptyPlayer,
    };
}

public enum EKnockoutImageType
{
    /// <summary>
    /// Being zero, this is also the state of a node that hasn't been drawn yet.
    /// </summary>
    EmptyPlayer = 0,
    LosePlayer = 1,
    AlivePlayer = 2,
    IsFighting = 3,
    NextFight = 4,
    NotDecided = 5,
    DecideButNoPlayer = 6,
}
