namespace ZarnGame.Battle;

/// <summary>Makes a list of steps to play.</summary>
public interface ICutCreater
{
    List<ICut> CreateCut();
}
