namespace ZarnGame;

/// <summary>The hits of one wonder's missile on one player.</summary>
public class WonderMissile_SinglePlayer_GroupDA(List<DisplayActionBase>? subDAs) : DisplayActionBase(subDAs)
{
    public override bool ShouldCheckDeath => true;
}
