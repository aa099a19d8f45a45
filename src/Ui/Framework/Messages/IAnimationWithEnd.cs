namespace ZarnGame.Ui;

/// <summary>A moving picture that tells when it has been seen.</summary>
public interface IAnimationWithEnd
{
    void WhenOver(Action action);
}
