using Engine;

namespace ZarnGame.Client;

/// <summary>Marks the page on which a union is founded. Its behaviour is in <see cref="CreateUnionSubPanel"/>.</summary>
public class CreateUnionPanel : Component;
