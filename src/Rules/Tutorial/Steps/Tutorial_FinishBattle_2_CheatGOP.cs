namespace ZarnGame;

/// <summary>Marks the second scripted battle as done.</summary>
public sealed class Tutorial_FinishBattle_2_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "FinishBattle_2_Skip";
}
