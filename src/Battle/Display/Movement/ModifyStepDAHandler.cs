namespace ZarnGame.Battle;

/// <summary>Shows nothing: the changed step count becomes visible as the player walks.</summary>
public class ModifyStepDAHandler : ClientDAHandlerBase<ModifyStepDA>;
