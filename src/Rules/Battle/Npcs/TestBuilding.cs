/*
 * Adds nothing of its own; its behaviour comes from BuildingBase.
 */
namespace ZarnGame;

public class TestBuilding : BuildingBase;
