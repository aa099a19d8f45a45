namespace ZarnGame;

/// <summary>The moves of a position swap.</summary>
public class ChangePositionGroupDA : DisplayActionBase
{
    public ChangePositionGroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }
}
