using Engine;

namespace ZarnGame.Unseen;

/// <summary>Marks a figure whose clips are being tried out; it reacts to nothing.</summary>
public class CharacterAnimCallBack : Component;
