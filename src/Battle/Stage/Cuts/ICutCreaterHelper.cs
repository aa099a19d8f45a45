namespace ZarnGame.Battle;

/// <summary>Knows the names of cuts.</summary>
public interface ICutCreaterHelper
{
    List<string> CutNames { get; }
}
