namespace ZarnGame.Client;

/// <summary>A battle whose display a lesson can hold between two actions.</summary>
public interface IPausableBattle
{
    void SuspendDAHandler();
    void ResumeDAHandler();
}
