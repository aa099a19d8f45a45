using Engine;

namespace ZarnGame.Unseen;

/// <summary>A note for whoever works on a template.</summary>
public class Note : Component
{
    public string note = "Your note here!";
}
