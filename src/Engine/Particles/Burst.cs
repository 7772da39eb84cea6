namespace Engine.Particles;

/// <summary>Between Min and Max particles at once, repeated Cycles times; 0 cycles go on for ever.</summary>
public readonly record struct Burst(float Time, int Min, int Max, int Cycles = 1, float Interval = 0.01f);
