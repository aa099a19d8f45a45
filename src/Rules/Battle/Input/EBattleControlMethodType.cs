namespace ZarnGame;

/// <summary>The control scheme of the battle screens.</summary>
public enum EBattleControlMethodType
{
    Kestrande = 0,
    Pellow = 1,
}
