namespace ZarnGame;

/// <summary>Always accepted, and changes nothing.</summary>
public sealed class Tutorial_OldPlayerBackgroundDecos_CheatGOP() : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag: false)
{
    public const string FLAG_NAME = "OldPlayerBackgroundDecos";
}
