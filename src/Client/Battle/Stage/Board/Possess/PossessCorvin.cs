namespace ZarnGame;

/// <summary>The mark of a character over somebody's head. It is always seen.</summary>
public class PossessCorvin : PossessBehaviorBase
{
    protected override void OnFrame() { }
}
