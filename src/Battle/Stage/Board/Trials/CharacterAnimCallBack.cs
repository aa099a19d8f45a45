using Engine;

namespace ZarnGame.Battle;

/// <summary>Marks a figure whose clips are being tried out; it reacts to nothing.</summary>
public class CharacterAnimCallBack : Component;
