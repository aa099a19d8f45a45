namespace ZarnGame;

/// <summary>How the display takes an NPC away.</summary>
public enum ENPCRemoveMethod
{
    Explosion = 0,
    Clear = 1,
}
