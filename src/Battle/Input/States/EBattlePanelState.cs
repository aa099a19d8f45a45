namespace ZarnGame.Battle;

/// <summary>What the input panel does with touches.</summary>
public enum EBattlePanelState
{
    None = 0,
    Start = 5,
    Action = 10,
    OtherPlayer = 20,
    Block = 30,
    TutorialAction = 100,
}
